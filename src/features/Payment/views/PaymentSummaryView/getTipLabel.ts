import type { IntlShape } from "react-intl";
import type { TipRate } from "../../utils/tips";
import { messages } from "./messages";

export function getTipLabel(
	rate: TipRate | undefined,
	formatMessage: IntlShape["formatMessage"],
): string {
	if (!rate || rate === "Custom") return formatMessage(messages.tip);
	return formatMessage(messages.tipWithPercentage, { percentage: rate });
}
