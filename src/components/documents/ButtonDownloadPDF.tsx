import { blackDocIconImg } from '@/assets/image/icon'
import { DownloadFileService, OfflineSettingService, pathToFile } from '@/backend'
import { I18n, useLanguage } from '@/i18n'

import { HandleDocsButton } from '../buttons'

interface ButtonDownloadPDFProps {
  /** The document's name in the backend's store. */
  uri?: string
  title?: string
}

/** Brings a document of the backend's store onto the phone. */
export function ButtonDownloadPDF({ uri, title }: ButtonDownloadPDFProps) {
  useLanguage()

  function download() {
    if (uri) void DownloadFileService.downloadFile(pathToFile(uri), uri)
    else OfflineSettingService.showSomethingWrong(true)
  }

  return (
    <HandleDocsButton
      icon={blackDocIconImg}
      title={title ?? I18n.download}
      sign="download"
      action={download}
    />
  )
}
