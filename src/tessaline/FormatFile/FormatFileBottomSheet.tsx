import type { RefObject } from "react";
import { BottomSheet, type BottomSheetHandle, BottomSheetOption } from "../BottomSheet";
import { useTessalineI18n } from "../i18n";

interface FormatFileBottomSheetProps {
	bottomSheetRef: RefObject<BottomSheetHandle | null>;
	onPreviewPress?: () => void;
	onRemovePress?: () => void;
	bottomSheetOptionsSuffix?: string;
}

export function FormatFileBottomSheet({
	bottomSheetRef,
	onPreviewPress,
	onRemovePress,
	bottomSheetOptionsSuffix: itemName = "",
}: FormatFileBottomSheetProps) {
	const { t } = useTessalineI18n();
	const runAndClose = (action: () => void) => () => {
		action();
		bottomSheetRef.current?.close();
	};
	return (
		<BottomSheet ref={bottomSheetRef}>
			{onPreviewPress ? (
				<BottomSheetOption
					icon="eye"
					text={t("FormatFile.preview", { item: itemName }).trim()}
					onPress={runAndClose(onPreviewPress)}
				/>
			) : null}
			{onRemovePress ? (
				<BottomSheetOption
					destructive
					icon="trash"
					text={t("FormatFile.remove", { item: itemName }).trim()}
					onPress={runAndClose(onRemovePress)}
				/>
			) : null}
		</BottomSheet>
	);
}
