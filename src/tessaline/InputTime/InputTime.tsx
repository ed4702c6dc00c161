import { useTessalineContext } from "../context";
import { DateTimeField } from "../DateTimeField";
import { useTessalineI18n } from "../i18n";
import { roundUpToNearestMinutes } from "./roundUpToNearestMinutes";
import type { InputTimeProps } from "./types";

/** A time of day in the account's format and zone. The value keeps its date. */
export function InputTime({
	placeholder,
	clearable = "always",
	type = "scheduling",
	showIcon = true,
	...props
}: InputTimeProps) {
	const { t, formatTime } = useTessalineI18n();
	const is24Hour = useTessalineContext().timeFormat === "HH:mm";
	return (
		<DateTimeField
			{...props}
			mode="time"
			placeholder={placeholder ?? t("time")}
			clearable={clearable}
			prefix={showIcon ? { icon: "timer" } : undefined}
			parse={(text) => new Date(text)}
			format={formatTime}
			getStart={() => roundUpToNearestMinutes(new Date(), 30)}
			picker={{
				testID: "inputTime-Picker",
				is24Hour,
				locale: is24Hour ? "en_GB" : "en_US",
				minuteInterval: type === "granular" ? 1 : 5,
			}}
		/>
	);
}
