export {
  divideForm,
  divideSection,
  opensPart,
  opensSection,
  type FieldGroup,
  type SectionEntry,
} from './divide'
export { Sections } from './Sections'
export { addSections, Section, SectionList, type SectionProps } from './table'
export { FieldCard, toFillIn, toRead } from './TitledSection'
