/*
 * Runs the partner's payment pages in a web view and keeps its own list of visited addresses for
 * the back button. Each new address passes through mayLoad, which stops a return address and hands
 * over to returnFromPartner. Other addresses are noted in the list, whose last entry is the one
 * shown.
 */
import { useState } from 'react'
import { StyleSheet } from 'react-native'

import { CustomHeader, CustomsActivityIndicatorComponent, HeaderBack, Screen } from '@/components'
import { useParams } from '@/core/navigation'
import { PaymentMethodEnum } from '@/core/paymentMethods'
import { useLanguage } from '@/i18n'
import { WebView } from '@/platform/webView'

import { leaveBill, returnFromPartner } from '../money'
import { isReturnAddress } from '../returnAddress'

const METHOD = PaymentMethodEnum.SmartPayGateWay

/** The partner's own pages, until they lead back to the app. */
export default function SmartPayGateWay() {
  useLanguage()
  const { data } = useParams<'SmartPayGateWayScreen'>()
  const { billId = '', spUrl = '' } = data
  const [isLoading, setIsLoading] = useState(false)
  const [isLeft, setIsLeft] = useState(false)
  // Never empty: it starts with the first page, and goBack shortens it only when there are more.
  const [pages, setPages] = useState<readonly string[]>([spUrl])
  const address = pages.at(-1)

  // Coming to the first page again starts the list anew, and a page already listed isn't added
  // twice. From [a], visiting b gives [a, b], and going back gives [a].
  function note(page: string) {
    if (page === spUrl) setPages([spUrl])
    else if (!pages.includes(page)) setPages([...pages, page])
  }

  function mayLoad(page: string) {
    if (!isReturnAddress(page)) return true
    // One return may be told of several times.
    if (!isLeft) {
      setIsLeft(true)
      // The mark is taken away whether this succeeds or fails, so a later return is dealt with
      // again.
      void returnFromPartner(billId, METHOD).finally(() => setIsLeft(false))
    }
    return false
  }

  const goBack = () => (pages.length > 1 ? setPages(pages.slice(0, -1)) : void leaveBill(billId, METHOD))
  return (
    <Screen
      isStill
      header={
        <CustomHeader>
          <HeaderBack onPress={goBack} />
        </CustomHeader>
      }
    >
      <WebView
        label="SmartPay"
        address={address}
        onLoading={setIsLoading}
        onAddress={note}
        mayLoad={mayLoad}
        style={styles.page}
      />
      {isLoading && <CustomsActivityIndicatorComponent />}
    </Screen>
  )
}

const styles = StyleSheet.create({ page: { flex: 1 } })
