import { useImperativeHandle, useRef, useState } from "react";
import { type TextInstance, View } from "react-native";
import { ScrolledContext } from "../context";
import { Heading } from "../Heading";
import { IconButton } from "../IconButton";
import { useTessalineI18n } from "../i18n";
import { Sheet, type SheetHandle } from "../platform/Sheet";
import { useInsets } from "../platform/safeArea";
import { useIsScreenReaderEnabled } from "../platform/screenReader";
import { useTessalineTheme } from "../theme";
import { useStyles } from "./styles";
import type { ContentOverlayProps } from "./types";

const backgrounds = {
	surface: "color-surface",
	background: "color-surface--background",
} as const;

export function ContentOverlay({
	ref,
	children,
	title = "",
	showDismiss = false,
	onOpen,
	onClose,
	onBeforeExit,
	isDraggable = true,
	adjustToContentHeight = false,
	fullScreen = false,
	scrollEnabled = false,
	keyboardShouldPersistTaps = false,
	loading = false,
	modalBackgroundColor = "surface",
	accessibilityLabel,
}: ContentOverlayProps) {
	const styles = useStyles();
	const { tokens } = useTessalineTheme();
	const { t } = useTessalineI18n();
	const { bottom } = useInsets();
	const isScreenReaderOn = useIsScreenReaderEnabled();
	const [isScrolled, setIsScrolled] = useState(false);
	const sheetRef = useRef<SheetHandle>(null);
	const headingRef = useRef<TextInstance>(null);
	const close = () => sheetRef.current?.close();
	useImperativeHandle(ref, () => ({ open: () => sheetRef.current?.open(), close }));

	const hasCloseButton = showDismiss || isScreenReaderOn;
	const isAsHighAsContent = adjustToContentHeight && !fullScreen;
	const partialHeight = isAsHighAsContent ? "content" : "large";
	const backgroundColor = tokens[backgrounds[modalBackgroundColor]];

	const header = (
		<View
			testID="TSL-Overlay-Header"
			style={[
				styles.header,
				{ backgroundColor },
				hasCloseButton && styles.headerWithCloseButton,
				isScrolled && styles.headerShadow,
			]}
		>
			{isDraggable ? <View style={styles.handle} /> : null}
			<View style={[styles.title, hasCloseButton && styles.titleBesideCloseButton]}>
				<Heading ref={headingRef} level="subtitle" variation={loading ? "subdued" : "heading"}>
					{title}
				</Heading>
			</View>
			{hasCloseButton ? (
				<IconButton
					name="cross"
					customColor={tokens[loading ? "color-disabled" : "color-heading"]}
					accessibilityLabel={accessibilityLabel ?? t("ContentOverlay.close", { title }).trim()}
					testID="TSL-Overlay-CloseButton"
					onPress={onBeforeExit ?? close}
				/>
			) : null}
		</View>
	);

	return (
		<Sheet
			ref={sheetRef}
			headingRef={headingRef}
			label={title || accessibilityLabel}
			header={header}
			height={fullScreen ? "full" : partialHeight}
			// Content may be taller than the screen.
			scrollEnabled={scrollEnabled || isAsHighAsContent}
			isDraggable={isDraggable}
			keyboardShouldPersistTaps={keyboardShouldPersistTaps}
			backgroundColor={backgroundColor}
			onDismissRequest={onBeforeExit}
			onScrolledChange={setIsScrolled}
			onPositionChange={(position) => {
				setIsScrolled(false);
				if (position < 0) onClose?.();
				else onOpen?.();
			}}
		>
			<View
				style={[
					!scrollEnabled && !isAsHighAsContent && styles.fullHeight,
					{ paddingBottom: bottom },
				]}
			>
				<ScrolledContext value={setIsScrolled}>{children}</ScrolledContext>
			</View>
		</Sheet>
	);
}
