const { withMainActivity } = require("expo/config-plugins");

const replaceOldIntent = `
    val isFromHistory = (intent.flags and Intent.FLAG_ACTIVITY_LAUNCHED_FROM_HISTORY) != 0
    if (savedInstanceState != null || isFromHistory) {
      intent = Intent(this, MainActivity::class.java).setAction(Intent.ACTION_MAIN)
    }`;
const passOnShortcut = `
    // A script that still runs without a window doesn't get this by itself.
    ExpoQuickActionsModule.handleShortcutIntent(intent)`;
const storeNewIntent = `

  /** Stores the new intent, for code that asks for it once the script has loaded. */
  override fun onNewIntent(intent: Intent) {
    setIntent(intent)
    QuickActionsSingleton.launchAction = ExpoQuickActionsModule.convertShortcutIntent(intent)
    super.onNewIntent(intent)
  }`;
const imports = `
import android.content.Intent
import expo.modules.quickactions.ExpoQuickActionsModule
import expo.modules.quickactions.QuickActionsSingleton`;

const changes = [
	[/^package .*$/m, (line) => line + imports],
	[/\n {4}super\.onCreate\(null\)$/m, (line) => replaceOldIntent + line + passOnShortcut],
	[/\n}\s*$/, (end) => storeNewIntent + end],
];

/**
 * When Android recreates a window, or opens it from the list of recent apps, it passes the intent that once
 * started the app. Days later that would clock a user in again, or follow an old link. So such an intent is
 * replaced.
 */
module.exports = (config) =>
	withMainActivity(config, (built) => {
		const { modResults } = built;
		for (const [place, change] of changes) {
			if (!place.test(modResults.contents)) throw new Error(`MainActivity lacks ${place}`);
			modResults.contents = modResults.contents.replace(place, change);
		}
		return built;
	});
