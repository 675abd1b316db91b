/*
 * Tests the language screen by pressing its radios and buttons, with the real store and a replaced
 * backend call. Every test starts in English on a freshly drawn screen.
 */
import { fireEvent, screen } from '@testing-library/react'

import { GeneralInformationService, OfflineSettingSelector, OfflineSettingService } from '@/backend'
import { renderInApp } from '@/components/testing/renderInApp'
import { RootStore } from '@/core/state'
import { I18n } from '@/i18n'

import LanguageSettingScreen from './LanguageSetting'

/**
 * Must give a promise, because the screen calls catch on the result.
 */
const tellBackend = jest.spyOn(GeneralInformationService, 'updateLanguage').mockResolvedValue({ data: {} })
/**
 * Reads the store at each call, so it has to be called after the press whose effect is checked.
 */
const kept = () => OfflineSettingSelector.currentLangSelector(RootStore.getState()).langCode

// The store outlives a test, and the first one leaves it in Vietnamese. mockClear forgets the
// calls but keeps the resolved value.
beforeEach(() => {
  tellBackend.mockClear()
  OfflineSettingService.changeLang({ langCode: 'en', name: 'EN' })
  renderInApp(<LanguageSettingScreen />)
})

const press = (role: string, name: string) => fireEvent.click(screen.getByRole(role, { name }))

test('the language of the app and of the backend change together, once the user agrees', () => {
  press('radio', 'Vietnamese')
  expect(tellBackend).not.toHaveBeenCalled()
  press('button', 'Change')
  expect(tellBackend).toHaveBeenCalledWith({ language: 'vi' })
  expect([I18n.getLanguage(), kept()]).toEqual(['vi', 'vi'])
  // Finding the radio by its Vietnamese name also proves that the labels were drawn again.
  expect(screen.getByRole('radio', { name: 'Tiếng Việt' }).getAttribute('aria-checked')).toBe('true')
})

test('"Cancel" leaves both as they are', () => {
  press('radio', 'Vietnamese')
  press('button', 'Cancel')
  expect(tellBackend).not.toHaveBeenCalled()
  expect([I18n.getLanguage(), kept()]).toEqual(['en', 'en'])
})

test('the language in use asks nothing', () => {
  press('radio', 'English')
  // queryByRole gives null where getByRole would throw.
  expect(screen.queryByRole('button', { name: 'Change' })).toBeNull()
})
