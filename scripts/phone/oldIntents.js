const { withMainActivity } = require("expo/config-plugins");

const forget = `
    val isFromHistory = (intent.flags and Intent.FLAG_ACTIVITY_LAUNCHED_FROM_HISTORY) != 0
    if (savedInstanceState != null || isFromHistory) {
      intent = Intent(this, MainActivity::class.java).setAction(Intent.ACTION_MAIN)
    }`;
const tell = `
    // A script that still runs without a window isn't told by itself.
    ExpoQuickActionsModule.handleShortcutIntent(intent)`;
const takeNew = `

  /** Whatever asks once the script has loaded finds this one. */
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
	[/\n {4}super\.onCreate\(null\)$/m, (line) => forget + line + tell],
	[/\n}\s*$/, (end) => takeNew + end],
];

/**
 * Android gives a window that it makes anew, and one from the list of recent apps, what once started the app:
 * days later it would clock somebody in again, and follow an old link.
 */
module.exports = (config) =>
	withMainActivity(config, (built) => {
		const { modResults } = built;
		// The project may have been made before.
		if (modResults.contents.includes(forget)) return built;
		for (const [place, change] of changes) {
			if (!place.test(modResults.contents)) throw new Error(`MainActivity lacks ${place}`);
			modResults.contents = modResults.contents.replace(place, change);
		}
		return built;
	});
