import { scaleLength } from "../platform/scaleLength";
import { buildThemedStyles, scaleText } from "../theme";

export const useStyles = buildThemedStyles((tokens) => {
	const defaultLineHeight = tokens["typography--lineHeight-base"];
	return {
		underLabel: {
			paddingRight: tokens["space-small"],
			paddingTop: scaleLength(
				tokens["typography--fontSize-small"] + tokens["space-smaller"] + tokens["space-smallest"],
			),
		},
		multiline: {
			paddingTop: 0,
			paddingRight: tokens["space-base"] - tokens["space-smallest"],
			...scaleText({ lineHeight: defaultLineHeight }),
		},
		multilineOnIOS: {
			paddingTop: scaleLength(tokens["typography--fontSize-base"] + tokens["space-smallest"]),
		},
		multilineUnderLabel: {
			paddingTop: scaleLength(tokens["space-large"] + tokens["space-smallest"]),
			paddingBottom: tokens["space-small"] - tokens["space-smallest"],
		},
		multilineWithoutLabel: {
			paddingTop: tokens["space-base"] + tokens["space-smallest"],
			paddingBottom: tokens["space-base"] + tokens["space-smallest"],
		},
	};
});
