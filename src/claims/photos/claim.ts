import { createContext } from 'react'

import { claimJourney } from '../journey/state'

/** The process of the claim that the photos of a form belong to. */
export const ClaimOfPhotos = createContext(() => claimJourney().processId)

/** The backend's words for the first photo of a document; the app has its own. */
export const FirstPhotoWords = createContext('')
