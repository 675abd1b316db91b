import { Picture, type PictureHandle } from '../Picture'

/** A laid table that says what a page is about. */
export const TableBanner = ({ picture }: { picture: PictureHandle }) => (
  <Picture source={picture} width={390} height={150} contentFit="cover" />
)
