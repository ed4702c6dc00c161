import { useState } from "react";
import { View } from "react-native";
import { BarHeightContext } from "../platform/BarHeightContext";
import { KeyboardBar } from "../platform/KeyboardBar";
import { buildThemedStyles } from "../theme";
import { FormSaveButton, type FormSaveButtonProps } from "./FormSaveButton";
import type { FormBodyProps } from "./types";
import { useBottomPadding } from "./useScreenInformation";

const useStyles = buildThemedStyles((tokens) => ({
	body: { flex: 1, width: "100%" },
	bar: {
		bottom: 0,
		width: "100%",
		padding: tokens["space-base"],
		backgroundColor: tokens["color-surface"],
		...tokens["shadow-high"],
	},
	inFlow: { position: "relative" },
	overContent: { position: "absolute" },
	safeArea: { backgroundColor: tokens["color-surface"] },
}));

type FormActionBarProps = Omit<
	FormBodyProps,
	"children" | "shouldRenderActionBar" | "saveButtonOffset"
>;
type FormActionsProps = Omit<FormActionBarProps, "keyboardHeight" | "setSaveButtonHeight"> &
	Pick<FormSaveButtonProps, "onOpenBottomSheet" | "onCloseBottomSheet">;

/** A form's save button, or the section that the screen provides instead. */
export const FormActions = ({
	submit,
	isFormSubmitting,
	saveButtonLabel,
	renderStickySection,
	progress,
	notice,
	...saveButtonProps
}: FormActionsProps) => (
	<>
		{notice}
		{isFormSubmitting && progress}
		{renderStickySection ? (
			renderStickySection(submit, saveButtonLabel, isFormSubmitting)
		) : (
			<FormSaveButton
				{...saveButtonProps}
				primaryAction={submit}
				loading={isFormSubmitting}
				label={saveButtonLabel}
			/>
		)}
	</>
);

/** The bar at the bottom of a form. */
export function FormActionBar({
	keyboardHeight = 0,
	setSaveButtonHeight,
	...actionProps
}: FormActionBarProps) {
	const styles = useStyles();
	return (
		<KeyboardBar
			style={[styles.bar, keyboardHeight > 0 ? styles.overContent : styles.inFlow]}
			onLayout={({ nativeEvent }) => setSaveButtonHeight?.(nativeEvent.layout.height)}
		>
			<FormActions {...actionProps} />
		</KeyboardBar>
	);
}

/** Content above an action bar. Also works without a form. */
export function FormBody({
	children,
	shouldRenderActionBar = true,
	saveButtonOffset,
	setSaveButtonHeight,
	...actionBarProps
}: FormBodyProps) {
	const styles = useStyles();
	const [barHeight, setBarHeight] = useState(0);
	const paddingBottom = useBottomPadding();
	return (
		<>
			<View style={styles.body}>
				<BarHeightContext value={shouldRenderActionBar ? barHeight : 0}>
					{children}
				</BarHeightContext>
				{shouldRenderActionBar && (
					<FormActionBar
						{...actionBarProps}
						setSaveButtonHeight={(height) => {
							setBarHeight(height);
							setSaveButtonHeight?.(height);
						}}
					/>
				)}
			</View>
			{/* Also without a bar: on Android the last button scrolls with the content, and must stay clear of the phone's own. */}
			{!saveButtonOffset && (
				<View testID="TSL-FormSafeArea" style={[styles.safeArea, { paddingBottom }]} />
			)}
		</>
	);
}
