import type { Island } from './island'
import { island01 } from './island01'
import { island02 } from './island02'
import { island03 } from './island03'
import { island04 } from './island04'
import { island05 } from './island05'
import { island06 } from './island06'
import { island07 } from './island07'
import { island08 } from './island08'
import { island09 } from './island09'
import { island10 } from './island10'
import { island11 } from './island11'
import { island12 } from './island12'
import { island13 } from './island13'
import { island14 } from './island14'
import { island15 } from './island15'
import { island16 } from './island16'
import { island17 } from './island17'
import { island18 } from './island18'
import { island19 } from './island19'
import { island20 } from './island20'
import { island21 } from './island21'
import { island22 } from './island22'
import { island23 } from './island23'
import { island24 } from './island24'
import { island25 } from './island25'
import { island26 } from './island26'
import { island27 } from './island27'
import { island28 } from './island28'

/** The archipelago, from the smallest island on. */
export const islands: Island[] = [
  island01,
  island02,
  island03,
  island04,
  island05,
  island06,
  island07,
  island08,
  island09,
  island10,
  island11,
  island12,
  island13,
  island14,
  island15,
  island16,
  island17,
  island18,
  island19,
  island20,
  island21,
  island22,
  island23,
  island24,
  island25,
  island26,
  island27,
  island28,
]

export const islandOf = (number: number) => islands[number - 1]
