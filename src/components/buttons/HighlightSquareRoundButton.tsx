/*
 * Picks the look of a `Button` from `isSelected`; a passed `look` wins.
 */
import { Button, type ButtonProps } from '../Button'

export const HighlightSquareRoundButton = ({ isSelected, ...props }: ButtonProps) => (
  <Button look={isSelected ? 'chosen' : 'choice'} isSelected={!!isSelected} {...props} />
)
