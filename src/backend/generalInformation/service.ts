import { textsOf } from '@/core/lists'
import { withoutNull } from '@/core/shape'
import { RootStore } from '@/core/state'
import { removeVietnameseAccent } from '@/core/text'
import { createTurns } from '@/core/turns'
import { files } from '@/platform/files'
import { succeeds } from '@/platform/succeeds'

import { UserEndPointEnum } from '../endPoints'
import { http, type RequestOptions } from '../http'
import { answerOf, notSent, type Answer } from '../http/answer'
import { getHomeData, onHomeData } from '../http/homeData'
import { documentNames, fillMasterData, loadMasterData, tableNames } from '../masterData'
import { OfflineSettingSelector, withOverlay } from '../settings'
import { getTNCDocumentConfig, preloadImageService } from './preload'
import {
  GeneralInformationSelectors,
  writeGeneralInformation,
  type GeneralInformation,
  type UserProfile,
} from './state'

type Profile = Pick<GeneralInformation, 'userProfile' | 'policies'>
interface Success {
  success?: boolean
}

/** The lists wait until the first screen has what it needs, and the app's own copies until a slow line had its chance. */
const LISTS_WAIT = 500
const COPIES_WAIT = 3000

onHomeData(() => void setTimeout(() => tableNames.forEach(loadMasterData), LISTS_WAIT))

/** False for a picture that is gone, as one from before a restart may be. */
const appendPicture = (form: FormData, path: string) =>
  succeeds(files.appendTo(form, 'image', { path, name: 'image.png', type: 'image/png' }))

const upload = async <Data>(path: string, form: FormData) =>
  answerOf(await http.upload.post<Answer<Data>>(path, form))

const post = async (path: string, body: object) => answerOf(await http.user.post<Answer<Success>>(path, body))

const MOST_SUGGESTIONS = 3

/** A picture of one side of an identity card. */
export interface IdentityPicture {
  fileType?: 'nid_front' | 'nid_back'
  imagePath: string
  /** What the reading of the card answered. */
  response?: object
}

const takeTurn = createTurns()
let running: Promise<Answer<Profile>> | undefined

async function loadUserData(options?: RequestOptions) {
  const isNewest = takeTurn()
  const result = await http.user.get<Answer<Profile>>(UserEndPointEnum.UserProfile, options)
  const answer = answerOf(result, { like: { userProfile: {} } })
  if (answer.data) answer.data = { ...answer.data, userProfile: withoutNull(answer.data.userProfile) }
  if (answer.data && isNewest()) {
    const { userProfile, policies } = answer.data
    writeGeneralInformation({ userProfile, policies: Array.isArray(policies) ? policies : null })
  }
  return answer
}

/** What the app knows of its user, and what it loads before a screen asks for it. */
export const GeneralInformationService = {
  /** Starts everything that the app will need; nothing waits for it. */
  loadAtStart() {
    getHomeData().catch(() => {})
    setTimeout(() => documentNames.forEach(loadMasterData), LISTS_WAIT)
    setTimeout(() => [...documentNames, ...tableNames].forEach(fillMasterData), COPIES_WAIT)
    void preloadImageService.preloadStaticImages()
  },
  getHomeData,

  getUserData(options?: Pick<RequestOptions, 'isQuiet'>) {
    const load = loadUserData(options).finally(() => {
      if (running === load) running = undefined
    })
    running = load
    return load
  },
  /** The same for callers that only miss the profile: a request that is on its way serves them, too. */
  needUserData: () => running ?? GeneralInformationService.getUserData(),
  /** Follows a change that the backend has accepted. */
  changeKeptProfile(change: Partial<UserProfile>) {
    const userProfile = GeneralInformationSelectors.userProfileSelector(RootStore.getState())
    if (userProfile) writeGeneralInformation({ userProfile: { ...userProfile, ...change } })
  },
  async updateAvatar(picture: string) {
    const form = new FormData()
    if (!picture || !(await appendPicture(form, picture))) return notSent
    return upload<Success>(UserEndPointEnum.UploadAvatar, form)
  },
  /** Answers the name under which the picture is kept. */
  uploadNid: ({ fileType = 'nid_front', imagePath, response }: IdentityPicture) =>
    withOverlay(async () => {
      const form = new FormData()
      form.append('docType', fileType)
      if (!(await appendPicture(form, imagePath))) return notSent
      form.append('hyperVergeResponse', response ? JSON.stringify(response) : '')
      return upload<{ fileName: string }>(UserEndPointEnum.UploadNid, form)
    }),
  updateProfile: (profile: object) => withOverlay(() => post(UserEndPointEnum.UploadInformation, profile)),
  updateLanguage: (request: { language: 'en' | 'vi' }) =>
    withOverlay(() => post(UserEndPointEnum.UpdateLanguage, request)),
  updateMPin: (mpin: string) => post(UserEndPointEnum.UpdateMPin, { mpin }),

  updateAppsflyerConversionData: (appsflyerConversionData: string) =>
    writeGeneralInformation({ appsflyerConversionData }),
  getTNCDocumentConfig,

  /** Published search words that contain what is being typed, as it is typed. */
  loadSuggestions(language: string, typed: string) {
    const { en, vi } = OfflineSettingSelector.suggestionKeywordSelector(RootStore.getState())
    return textsOf(language === 'en' ? en : vi)
      .filter((word) => word.includes(typed))
      .slice(0, MOST_SUGGESTIONS)
  },
  /** The same among any texts, with or without accents. */
  loadSuggestionsGeneral(typed: string, texts: readonly string[]) {
    const plain = removeVietnameseAccent(typed)
    return texts.filter((text) => removeVietnameseAccent(text).includes(plain)).slice(0, MOST_SUGGESTIONS)
  },
}
