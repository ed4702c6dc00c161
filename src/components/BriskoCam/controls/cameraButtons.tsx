/*
 * Holds the buttons around the camera picture. Exit, flash and camera switch share one large icon
 * button and differ in icon, texts and test ID, while the shutter and the done button have their
 * own layout. None of them keeps state: they report presses and draw what their props say.
 */
import { useIntl } from "react-intl";
import { View } from "react-native";
import type { DeviceOrientation, FlashMode } from "@/platform/camera";
import { buildThemedStyles, Icon, type IconName, PressableRow, Text } from "@/tessaline";
import { messages } from "../messages";
import { rotation } from "./rotation";

interface RotatingButtonProps {
	onPress: () => void;
	/** The screen stays in portrait mode, so icons and labels rotate with the phone. */
	deviceOrientation?: DeviceOrientation;
}

/**
 * The label is required, since the button shows only an icon and a screen reader has nothing else
 * to read.
 */
interface IconButtonLargeProps extends RotatingButtonProps {
	name: IconName;
	accessibilityLabel: string;
	accessibilityValue?: { text: string };
	testID: string;
}

/**
 * Only the inner view rotates, so the touch area stays the same. `deviceOrientation` is taken out
 * of the props, and the rest goes to the pressable unchanged.
 */
export function IconButtonLarge({
	name,
	deviceOrientation,
	...pressableProps
}: IconButtonLargeProps) {
	const styles = useStyles();
	return (
		<PressableRow {...pressableProps} style={styles.icon}>
			<View style={rotation(deviceOrientation)}>
				<Icon name={name} size="large" color="interactiveSubtle" />
			</View>
		</PressableRow>
	);
}

/**
 * The fixed props come after the spread, here and in the buttons below, so a caller can't replace
 * them.
 */
export function ExitButton(buttonProps: RotatingButtonProps) {
	const { formatMessage } = useIntl();
	return (
		<IconButtonLarge
			{...buttonProps}
			name="cross"
			accessibilityLabel={formatMessage(messages.exit)}
			testID="brisko-cam-exit-button"
		/>
	);
}

/**
 * The `Record` type makes the compiler demand an icon for each flash mode.
 */
const flashIcons: Record<FlashMode, IconName> = { off: "flashOff", auto: "flashAuto", on: "flash" };

/**
 * The label stays the same in all modes, and the current mode is given as the accessibility value,
 * so a screen reader can tell the control from its state.
 */
export function FlashControl({
	flashMode,
	...buttonProps
}: RotatingButtonProps & { flashMode: FlashMode }) {
	const { formatMessage } = useIntl();
	return (
		<IconButtonLarge
			{...buttonProps}
			name={flashIcons[flashMode]}
			accessibilityLabel={formatMessage(messages.flash)}
			accessibilityValue={{ text: formatMessage(messages.flashMode, { mode: flashMode }) }}
			testID="brisko-cam-flash-button"
		/>
	);
}

export function SwitchCameraControl(buttonProps: RotatingButtonProps) {
	const { formatMessage } = useIntl();
	return (
		<IconButtonLarge
			{...buttonProps}
			name="sync"
			accessibilityLabel={formatMessage(messages.switchCamera)}
			testID="brisko-cam-switch-camera-button"
		/>
	);
}

/**
 * Takes no orientation, since a round disc looks the same at any angle.
 */
export function ShutterButton({ onPress, disabled }: { onPress: () => void; disabled: boolean }) {
	const styles = useStyles();
	const { formatMessage } = useIntl();
	return (
		<PressableRow
			accessibilityLabel={formatMessage(messages.takePhoto)}
			testID="brisko-cam-shutter"
			disabled={disabled}
			onPress={onPress}
			style={[styles.shutter, disabled && styles.disabled]}
			pressedStyle={styles.pressedShutter}
		>
			<View style={styles.disc} />
		</PressableRow>
	);
}

/**
 * Unlike the icon buttons, this one rotates as a whole, its touch area included. The text stops
 * growing with the system font at size 28.
 */
export function DoneButton({ onPress, deviceOrientation }: RotatingButtonProps) {
	const styles = useStyles();
	const { formatMessage } = useIntl();
	const label = formatMessage(messages.done);
	return (
		<PressableRow
			accessibilityLabel={label}
			hitSlop={8}
			onPress={onPress}
			style={[styles.done, rotation(deviceOrientation)]}
		>
			<Icon name="checkmark" color="interactive" />
			<Text variation="interactive" emphasis="strong" maxFontScaleSize={28}>
				{label}
			</Text>
		</PressableRow>
	);
}

/**
 * The disc fills the shutter's inner area, so padding sets its size: pressing raises it from 4 to
 * 8 on each side, and the disc shrinks by 8 across while the outer ring stays at 64.
 */
const useStyles = buildThemedStyles((tokens) => {
	const discColor = tokens["color-interactive--subtle"];
	return {
		icon: { width: 48, height: 48, alignItems: "center", justifyContent: "center" },
		shutter: {
			width: 64,
			height: 64,
			alignItems: "center",
			justifyContent: "center",
			borderRadius: 32,
			borderWidth: tokens["border-thicker"],
			borderColor: discColor,
			padding: 4,
		},
		pressedShutter: { padding: 8 },
		disabled: { opacity: 0.2 },
		disc: { width: "100%", height: "100%", borderRadius: 32, backgroundColor: discColor },
		done: { minWidth: 66, height: 66, alignItems: "flex-end", justifyContent: "center" },
	};
});
