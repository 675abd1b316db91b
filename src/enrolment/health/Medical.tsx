import { divideSection, SectionList, type SectionProps } from '@/sections'

/** Holds several sections about somebody's health. */
export default function Medical({ group }: SectionProps) {
  return <SectionList groups={divideSection(group.fields).groups} />
}
