import { divideSection, Section, type SectionProps } from '@/sections'

/** Holds several sections about somebody's health. */
export default function Medical({ group }: SectionProps) {
  return divideSection(group.fields).groups.map((part) => <Section key={part.headline.id} group={part} />)
}
