import { defineConfig } from 'eslint/config'
import tseslint from 'typescript-eslint'

export default defineConfig({ ignores: ['dist'] }, tseslint.configs.recommended, {
  files: ['**/*.ts'],
  languageOptions: { parserOptions: { projectService: true } },
  rules: {
    eqeqeq: 'error',
    // Errors in a promise that is never awaited go unnoticed.
    '@typescript-eslint/no-floating-promises': 'error',
    '@typescript-eslint/switch-exhaustiveness-check': 'error',
  },
})
