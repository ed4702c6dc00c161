import { Pressable, View } from "react-native";
import { buildThemedStyles } from "../theme";
import { pressWithSpace } from "./pressWithSpace";
import type { SwitchControlProps } from "./SwitchControl.types";

const WIDTH = 50;
const HEIGHT = 32;
const GAP = 2;

/** A custom switch, since browsers don't have one. */
export function SwitchControl({
	isOn,
	onChange,
	disabled,
	accessibilityLabel,
}: SwitchControlProps) {
	const styles = useStyles();
	const toggle = () => onChange(!isOn);
	return (
		<Pressable
			role="switch"
			aria-checked={isOn}
			aria-label={accessibilityLabel}
			disabled={disabled}
			hitSlop={8}
			onPress={toggle}
			{...pressWithSpace(toggle)}
			style={[styles.track, isOn && styles.trackOn, disabled && styles.disabled]}
		>
			<View style={[styles.thumb, isOn && styles.thumbOn]} />
		</Pressable>
	);
}

const useStyles = buildThemedStyles((tokens) => {
	const createTransition = (property: string) =>
		({
			transitionProperty: property,
			transitionDuration: `${tokens["timing-base"]}ms`,
			transitionTimingFunction: "cubic-bezier(0.2, 0, 0, 1)",
		}) as object;
	return {
		track: {
			width: WIDTH,
			height: HEIGHT,
			padding: GAP,
			borderRadius: HEIGHT / 2,
			backgroundColor: tokens["color-greyBlue--light"],
			...createTransition("background-color"),
		},
		trackOn: { backgroundColor: tokens["color-interactive"] },
		disabled: { opacity: 0.4 },
		thumb: {
			width: HEIGHT - 2 * GAP,
			height: HEIGHT - 2 * GAP,
			borderRadius: HEIGHT / 2,
			backgroundColor: tokens["color-white"],
			...createTransition("transform"),
		},
		thumbOn: { transform: [{ translateX: WIDTH - HEIGHT }] },
	};
});
