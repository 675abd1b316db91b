import '../firstFields'
import '../fields'
import '../sections'
import '../stages/rows'
import { StageScreen } from '../stages/table'

export default StageScreen
