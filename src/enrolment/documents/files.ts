import { pathToFile, RegisterFlowEnum, storedFile } from '@/backend'
import { getFileName } from '@/core/text'

/** What an investment or a life insurance may come to. It is written for each application, and may be in preparation. */
export const illustrationFile = (link: string | undefined) =>
  storedFile(`${RegisterFlowEnum.getIllustrationByCode}?code=${encodeURIComponent(getFileName(link))}`)

/** The application as the insurer gets it. */
export const applicationFormFile = (link: string) => ({ ...storedFile(pathToFile(link)), cache: false })
