import { useImperativeHandle, useRef } from "react";
import { Keyboard, type TextInstance, View } from "react-native";
import { Divider } from "../Divider";
import { Heading } from "../Heading";
import { useTessalineI18n } from "../i18n";
import { Sheet, type SheetHandle } from "../platform/Sheet";
import { useInsets } from "../platform/safeArea";
import { useIsScreenReaderEnabled } from "../platform/screenReader";
import { useTessalineTheme } from "../theme";
import { BottomSheetOption } from "./BottomSheetOption";
import { useStyles } from "./styles";
import type { BottomSheetProps } from "./types";

export function BottomSheet({
	ref,
	children,
	heading,
	showCancel = false,
	loading = false,
	onOpen,
	onClose,
}: BottomSheetProps) {
	const styles = useStyles();
	const { tokens } = useTessalineTheme();
	const { bottom } = useInsets();
	const { t } = useTessalineI18n();
	const isScreenReaderOn = useIsScreenReaderEnabled();
	const sheetRef = useRef<SheetHandle>(null);
	const headingRef = useRef<TextInstance>(null);
	useImperativeHandle(ref, () => ({
		open: () => sheetRef.current?.open(),
		close: () => sheetRef.current?.close(),
	}));

	const isOpenRef = useRef(false);
	const handlePositionChange = (position: number) => {
		const isOpen = position >= 0;
		if (isOpen === isOpenRef.current) return;
		isOpenRef.current = isOpen;
		Keyboard.dismiss();
		if (isOpen) onOpen?.();
		else onClose?.();
	};

	return (
		<Sheet
			ref={sheetRef}
			headingRef={headingRef}
			label={heading ?? t("menu")}
			header={
				<View style={styles.handleArea}>
					<View style={styles.handle} />
				</View>
			}
			onPositionChange={handlePositionChange}
		>
			<View style={{ paddingBottom: bottom + tokens["space-small"] }}>
				{heading ? (
					<View style={styles.heading}>
						<Heading ref={headingRef} level="subtitle">
							{heading}
						</Heading>
					</View>
				) : null}
				{children}
				{(showCancel && !loading) || isScreenReaderOn ? (
					<>
						<View style={styles.divider}>
							<Divider />
						</View>
						<BottomSheetOption
							text={t("cancel")}
							icon="remove"
							onPress={() => sheetRef.current?.close()}
						/>
					</>
				) : null}
			</View>
		</Sheet>
	);
}
