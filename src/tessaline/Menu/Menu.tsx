import { cloneElement, useRef, useState } from "react";
import { Platform, Pressable, View, type ViewInstance } from "react-native";
import { Button } from "../Button";
import { Content } from "../Content";
import { useTessalineContext } from "../context";
import { useTessalineI18n } from "../i18n";
import { measureOnScreen } from "../platform/measureOnScreen";
import { Portal } from "../platform/Portal";
import { runAfterKeyboardCloses } from "../platform/runAfterKeyboardCloses";
import { useFrame } from "../platform/safeArea";
import { useModalLayer } from "../platform/useModalLayer";
import { findViewpoint, type MenuPosition } from "./findViewpoint";
import { MenuOption } from "./MenuOption";
import { useStyles } from "./styles";
import type { MenuProps } from "./types";

/** A short list of actions next to the element that opens it. */
export function Menu({ menuOptions, customActivator }: MenuProps) {
	const styles = useStyles();
	const { t } = useTessalineI18n();
	const { headerHeight } = useTessalineContext();
	const { width: windowWidth, height: windowHeight } = useFrame();
	const activatorRef = useRef<ViewInstance>(null);
	const [isOpen, setIsOpen] = useState(false);
	const [position, setPosition] = useState<MenuPosition>();

	const showAtActivator = () =>
		measureOnScreen(activatorRef.current, (x, y, width, height) => {
			const screen = { windowHeight, windowWidth, headerHeight };
			setPosition(findViewpoint(screen, { x, y, width, height }, styles));
			setIsOpen(true);
		});
	// The keyboard moves the activator.
	const open = () => runAfterKeyboardCloses(showAtActivator);
	const pressCustomActivator = () => {
		customActivator?.props.onPress?.();
		open();
	};

	return (
		<>
			<View ref={activatorRef} collapsable={false}>
				{customActivator ? (
					<Pressable
						accessible={false}
						tabIndex={-1}
						onPress={pressCustomActivator}
						onLongPress={() => customActivator.props.onLongPress?.()}
						style={({ pressed }) => pressed && styles.pressed}
					>
						<View pointerEvents="none">
							{
								// For keyboards and screen readers, which focus the element itself.
								cloneElement(customActivator, { onPress: pressCustomActivator })
							}
						</View>
					</Pressable>
				) : (
					<Button
						icon="more"
						accessibilityLabel={t("menu")}
						variation="cancel"
						type="tertiary"
						fullWidth={false}
						onPress={open}
					/>
				)}
			</View>
			{isOpen ? (
				<Portal>
					<OpenMenu menuOptions={menuOptions} position={position} setOpen={setIsOpen} />
				</Portal>
			) : null}
		</>
	);
}

interface OpenMenuProps extends Pick<MenuProps, "menuOptions"> {
	position?: MenuPosition;
	setOpen: (isOpen: boolean) => void;
}

function OpenMenu({ menuOptions, position, setOpen }: OpenMenuProps) {
	const styles = useStyles();
	const layerRef = useRef<ViewInstance>(null);
	useModalLayer(layerRef, () => setOpen(false));
	return (
		<View ref={layerRef} style={styles.layer}>
			<Overlay setOpen={setOpen} />
			<View accessibilityRole="menu" accessibilityViewIsModal style={[styles.menu, position]}>
				<Content spacing="none" childSpacing="small">
					{menuOptions.map((option) => (
						<MenuOption key={option.label} {...option} setOpen={setOpen} />
					))}
				</Content>
			</View>
		</View>
	);
}

function Overlay({ setOpen }: Pick<OpenMenuProps, "setOpen">) {
	const styles = useStyles();
	const close = () => setOpen(false);
	// In a browser, `onPressIn` would close the menu early, and the same tap would press what is below it.
	const closeOnTouch = Platform.OS === "web" ? { onPress: close } : { onPressIn: close };
	return <Pressable accessible={false} tabIndex={-1} style={styles.overlay} {...closeOnTouch} />;
}
