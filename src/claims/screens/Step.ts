/*
 * Hands on the stage screen after two imports run for their effects.
 */
import '../review'
import '../journey/rows'
import { StageScreen } from '../journey/stages'

export default StageScreen
