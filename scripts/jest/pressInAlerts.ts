import type { Alerts } from "../../src/platform/alerts/types";

/** Presses these buttons as soon as an alert has one of them. Returns the spy, which knows all alerts. */
export const pressInAlerts = (...texts: string[]) => {
	const { alerts } = require("@/platform/alerts") as { alerts: Alerts };
	return jest
		.spyOn(alerts, "alert")
		.mockReset()
		.mockImplementation((_title, _message, buttons) => {
			buttons?.find(({ text = "" }) => texts.includes(text))?.onPress?.();
		});
};
