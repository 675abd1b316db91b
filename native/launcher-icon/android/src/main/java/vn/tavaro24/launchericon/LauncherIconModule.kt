package vn.tavaro24.launchericon

import android.content.ComponentName
import android.content.Context
import android.content.pm.ActivityInfo
import android.content.pm.PackageManager
import expo.modules.kotlin.exception.Exceptions
import expo.modules.kotlin.modules.Module
import expo.modules.kotlin.modules.ModuleDefinition

/** Each icon is an alias of the main activity. That one stays as it is, since links and notifications lead to it. */
class LauncherIconModule : Module() {
  private var next: String? = null

  override fun definition() = ModuleDefinition {
    Name("LauncherIcon")

    Function("getName") { next ?: icons().find(::isShown)?.iconName }

    Function("switchTo") { name: String ->
      val isThere = icons().any { it.iconName == name }
      if (isThere) next = name
      isThere
    }

    // Launchers may close an app whose entry changes, so that waits until nobody uses it.
    OnActivityEntersBackground {
      next?.let(::show)
      next = null
    }
  }

  private val context: Context
    get() = appContext.reactContext ?: throw Exceptions.ReactContextLost()

  private val ActivityInfo.iconName
    get() = name.substringAfterLast('.')

  private val ActivityInfo.component
    get() = ComponentName(packageName, name)

  private fun icons(): List<ActivityInfo> {
    val flags = PackageManager.GET_ACTIVITIES or PackageManager.MATCH_DISABLED_COMPONENTS
    val activities = context.packageManager.getPackageInfo(context.packageName, flags).activities.orEmpty()
    return activities.filter { it.targetActivity?.endsWith(".MainActivity") == true }
  }

  private fun isShown(icon: ActivityInfo) =
    when (context.packageManager.getComponentEnabledSetting(icon.component)) {
      PackageManager.COMPONENT_ENABLED_STATE_DEFAULT -> icon.enabled
      PackageManager.COMPONENT_ENABLED_STATE_ENABLED -> true
      else -> false
    }

  /** The new icon comes first: without any, the app would be gone from the launcher. */
  private fun show(name: String) {
    val (shown, hidden) = icons().partition { it.iconName == name }
    shown.forEach { set(it, PackageManager.COMPONENT_ENABLED_STATE_ENABLED) }
    hidden.forEach { set(it, PackageManager.COMPONENT_ENABLED_STATE_DISABLED) }
  }

  private fun set(icon: ActivityInfo, state: Int) =
    context.packageManager.setComponentEnabledSetting(icon.component, state, PackageManager.DONT_KILL_APP)
}
