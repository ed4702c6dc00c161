/**
 * English defaults for the upgrade warning's heading, text and two buttons. None has a
 * placeholder, so WarnUpgrade formats them without values.
 */
const id = "features.Home.components.WarnUpgrade";

export const messages = {
	warnUpgradeHeading: { id: `${id}.warnUpgradeHeading`, defaultMessage: "Action Required" },
	warnUpgradeText: {
		id: `${id}.warnUpgradeText`,
		defaultMessage:
			"Support for this version of the Brisko mobile app will end soon. To avoid any service disruption, please make sure to update the app to the latest version.",
	},
	warnUpgradeConfirmText: { id: `${id}.warnUpgradeConfirmText`, defaultMessage: "Update Now" },
	warnUpgradeDoItLater: { id: `${id}.warnUpgradeDoItLater`, defaultMessage: "Do It Later" },
};
