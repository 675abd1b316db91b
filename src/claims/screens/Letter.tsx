/*
 * Shows the letter about a claim's decision as a PDF and offers to mail or download it. The route
 * brings the letter's address and the claim's status; the status picks the wording. `useLetter`
 * holds the running download in a ref and its finished path in state: the viewer follows the
 * state, while mailing and cleaning up wait on the ref.
 */
import { useCallback, useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'

import { orangeMailIcon, orangleDownloadIcon } from '@/assets/image/claim'
import { blackMenuDotsImg } from '@/assets/image/icon'
import { DownloadFileService, OfflineSettingService, pathToFile, shareToEmail } from '@/backend'
import {
  CustomBottomSheet,
  CustomsActivityIndicatorComponent,
  Disc,
  Header,
  MenuRow,
  Missing,
  Picture,
  Press,
  Screen,
  Text,
} from '@/components'
import { useEffectOnce } from '@/core/hooks'
import { globalGoBack, useParams } from '@/core/navigation'
import { showWarning } from '@/core/toast'
import { I18n, useLanguage } from '@/i18n'
import { files } from '@/platform/files'
import { PdfView } from '@/platform/pdfView'
import { Colors } from '@/theme'

/**
 * The values are keys of `I18n`, not finished words. A status that the route can carry needs an
 * entry here, because the screen reads its title from it on every render.
 */
const letters = {
  denial: {
    title: 'claimDenialLetter',
    email: 'emailClaimDenialLetter',
    download: 'downloadClaimDenialLetter',
  },
  approved: {
    title: 'claimApprovedLetter',
    email: 'emailClaimApprovedLetter',
    download: 'downloadClaimApprovedLetter',
  },
} as const

const tellFailure = () => showWarning(I18n.loadFlieFailed)

/** The letter, kept in the app for as long as the screen is there. */
function useLetter(uri: string) {
  const [path, setPath] = useState<string>()
  const loading = useRef<Promise<string | undefined>>(undefined)
  const load = useCallback(async () => {
    // The promise goes into the ref before it is awaited, so that mailing or leaving in the middle
    // of a download can still wait for its path.
    loading.current = DownloadFileService.downloadFilePDF(pathToFile(uri), uri)
    setPath(await loading.current)
  }, [uri])
  useEffectOnce(() => {
    // The clean-up waits for the download first, so a file that arrives after the screen is gone
    // is removed as well.
    if (uri) return async () => files.remove((await loading.current) ?? '')
    // Without an address there is nothing to load: the user is told and sent back, and the body
    // shows neither viewer nor placeholder meanwhile.
    OfflineSettingService.showSomethingWrong(true)
    globalGoBack()
    return undefined
  })
  return { path, load, loading }
}

/** What the insurer wrote about its decision. */
export default function Letter() {
  useLanguage()
  const { status, uri } = useParams<'ClaimDocsPreviewScreen'>().claimDocs
  const { path, load, loading } = useLetter(uri)
  const [isMenuOpen, openMenu] = useState(false)
  const words = letters[status]

  async function email() {
    // Before any download has begun the ref is undefined and nothing is shared; during one, the
    // press waits for the path.
    const letter = await loading.current
    if (letter) await shareToEmail({ title: I18n[words.title], url: letter })
  }

  return (
    <Screen
      isStill
      isPaper
      header={
        <Header
          middle={
            <Text look="stage" white>
              {I18n[words.title]}
            </Text>
          }
          end={
            <Press name={I18n.moreActions} onPress={() => openMenu(true)}>
              <Disc size={40} color={Colors.White}>
                <Picture source={blackMenuDotsImg} />
              </Disc>
            </Press>
          }
        />
      }
    >
      {path ? (
        <PdfView
          source={{ uri: path }}
          label={I18n[words.title]}
          spinner={<CustomsActivityIndicatorComponent />}
          onError={tellFailure}
          style={styles.letter}
        />
      ) : (
        !!uri && <Missing load={load} />
      )}
      <CustomBottomSheet visible={isMenuOpen} title={I18n[words.title]} onClose={() => openMenu(false)}>
        <View>
          <MenuRow icon={orangeMailIcon} title={I18n[words.email]} onPress={() => void email()} />
          <MenuRow
            isLast
            icon={orangleDownloadIcon}
            title={I18n[words.download]}
            onPress={() => void DownloadFileService.downloadFile(pathToFile(uri), uri)}
          />
        </View>
      </CustomBottomSheet>
    </Screen>
  )
}

const styles = StyleSheet.create({ letter: { flex: 1 } })
