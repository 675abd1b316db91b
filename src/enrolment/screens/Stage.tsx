/*
 * Loads the field, section and row modules for their side effects, then hands on the stage screen.
 */
import '../firstFields'
import '../fields'
import '../sections'
import '../stages/rows'
import '../property/stages'
import { StageScreen } from '../stages/table'

export default StageScreen
