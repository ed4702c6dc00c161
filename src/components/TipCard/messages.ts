const card = "components.TipCard" as const;

export const messages = {
	TipCardAccessibilityLabel: {
		id: `${card}.TipCardAccessibilityLabel`,
		defaultMessage: "Tip Card",
	},
	next: { id: `${card}.next`, defaultMessage: "Next" },
	gotIt: { id: `${card}.gotIt`, defaultMessage: "Got It" },
	previous: { id: `${card}.previous`, defaultMessage: "Previous" },
	dismissA11yLabel: { id: `${card}.dismissA11yLabel`, defaultMessage: "Dismiss tip card" },
};
