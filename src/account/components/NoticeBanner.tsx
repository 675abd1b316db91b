import { Picture, type PictureHandle } from '@/components'

/** A picture that says what a page is about. */
export const NoticeBanner = ({ picture }: { picture: PictureHandle }) => (
  <Picture source={picture} width={390} height={150} contentFit="cover" />
)
