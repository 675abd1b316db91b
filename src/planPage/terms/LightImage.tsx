import { GeneralInformationSelectors } from '@/backend'
import { Picture, type PictureHandle } from '@/components'
import { useEffectOnce } from '@/core/hooks'
import { useRootSelector } from '@/core/state'
import { analytics } from '@/platform/analytics'
import { device } from '@/platform/device'

interface LightImageProps {
  source: PictureHandle
  label: string
  /** "remote.3": where the page comes from, and its place. */
  type: string
  productId: string
}

const WIDTH = 390

/** A page of the terms. It reports when it can't be had: nobody may agree to what they couldn't read. */
export function LightImage({ source, label, type, productId }: LightImageProps) {
  const mobileNumber = useRootSelector(GeneralInformationSelectors.phoneSeletor)
  const report = (event: string, more?: object) =>
    analytics.logEvent(event, {
      type,
      os: device.systemName,
      date: new Date().toISOString(),
      productId,
      imageURL: JSON.stringify(source),
      mobileNumber,
      ...more,
    })
  useEffectOnce(() => report('prepareImageLoading'))
  return (
    <Picture
      isUrgent
      source={source}
      label={label}
      width={WIDTH}
      height={WIDTH * 1.5}
      onFailed={() => report('imageLoading', { error: 'can not load image' })}
    />
  )
}
