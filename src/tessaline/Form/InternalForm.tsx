import { useEffect, useMemo, useRef, useState } from "react";
import {
	type Control,
	type FieldValues,
	FormProvider,
	type Path,
	type UseFormReturn,
} from "react-hook-form";
import { View, type ViewInstance } from "react-native";
import { SurroundingFormContext } from "../fields/surroundingForm";
import { useViewLayoutHeight } from "../hooks";
import { KeyboardScrollView } from "../platform/KeyboardScrollView";
import type { KeyboardScrollViewHandle } from "../platform/KeyboardScrollView.types";
import { measureOnScreen } from "../platform/measureOnScreen";
import { buildThemedStyles } from "../theme";
import { FormErrorBanner, FormMessageBanner } from "./banners";
import { FormActions, FormBody } from "./FormBody";
import { FormSubmissionContext } from "./FormSubmissionContext";
import type { FormProps } from "./types";
import { useBusyActions } from "./useBusyActions";
import { useErrorBanner } from "./useErrorBanner";
import { useFormHandle } from "./useFormHandle";
import { useInternalForm } from "./useInternalForm";
import { useKeyboard } from "./useKeyboard";
import { useSaveButtonPosition } from "./useSaveButtonPosition";
import { useScreenInformation } from "./useScreenInformation";
import { useScrollToError } from "./useScrollToError";
import { useSubmit } from "./useSubmit";

const useStyles = buildThemedStyles((tokens) => ({
	scrollView: { flex: 1 },
	content: { flexGrow: 1, justifyContent: "flex-start" },
	fields: { paddingVertical: tokens["space-small"] },
	contentThatScrolls: { flex: 1, minHeight: 0 },
	inlineSaveButton: {
		padding: tokens["space-base"],
		backgroundColor: tokens["color-surface"],
	},
}));

export function InternalForm<Values extends FieldValues, Result>({
	children,
	onSubmit,
	onSubmitSuccess,
	onSubmitError,
	errorTitle,
	prepare,
	onBeforeSubmit,
	bannerErrors,
	bannerMessages,
	saveButtonLabel,
	secondaryActions,
	renderStickySection,
	progress,
	notice,
	showStickySaveButton = false,
	disableKeyboardAwareScroll = false,
	scrollEnabled = true,
	renderFooter,
	saveButtonOffset,
	formRef,
	fieldGroups,
	...formOptions
}: FormProps<Values, Result>) {
	const styles = useStyles();
	const scrollViewRef = useRef<KeyboardScrollViewHandle>(null);
	const bottomViewRef = useRef<ViewInstance>(null);
	const [saveButtonHeight, setSaveButtonHeight] = useState(0);
	const banners = useViewLayoutHeight();
	const fields = useViewLayoutHeight();
	const [isBottomSheetOpen, setIsBottomSheetOpen] = useState(false);
	const { isActionRunning, keepBusyDuring, setSecondaryActionLoading } = useBusyActions();

	const { formMethods, isSubmitting, allowLeaving, removeDraft } = useInternalForm<Values>({
		...formOptions,
		fieldGroups,
		isActionRunning,
	});
	const {
		submit,
		submitOrReject,
		lastResult,
		failureCount,
		failureToShow,
		reportFailure,
		clearFailure,
	} = useSubmit<Values, Result>({
		form: formMethods,
		allowLeaving,
		keepBusyDuring,
		prepare,
		onBeforeSubmit,
		onSubmit,
		onSubmitSuccess,
		onSubmitError,
		errorTitle,
		fieldGroups,
	});
	useFormHandle({
		formRef,
		formMethods,
		fieldGroups,
		submit,
		discard() {
			removeDraft();
			allowLeaving();
		},
		keepBusyDuring,
		saveButtonHeight,
		messageBannerHeight: banners.height,
		scrollViewRef,
	});
	const formSubmission = useMemo(
		() => ({ submitOrReject, reportFailure, clearFailure, allowLeaving }),
		[submitOrReject, reportFailure, clearFailure, allowLeaving],
	);

	const { networkError, bannerError } = useErrorBanner({
		screenErrors: bannerErrors,
		failureToShow,
		failureCount,
		hasStoppedAtField: lastResult?.outcome === "invalid",
	});
	const hasErrorBanner = Boolean(networkError || bannerError);
	// biome-ignore lint/correctness/useExhaustiveDependencies: scrolls to the banner after each failure
	useEffect(() => {
		if (hasErrorBanner) scrollViewRef.current?.scrollToPosition(0, 0);
	}, [hasErrorBanner, failureCount]);

	const { windowHeight } = useScreenInformation();
	const { keyboardHeight, keyboardScreenY } = useKeyboard(() =>
		// After the keyboard has closed, the form's end may be above the bottom of the screen.
		measureOnScreen(bottomViewRef.current, (_x, y) => {
			if (y < windowHeight) scrollViewRef.current?.scrollToEnd();
		}),
	);
	useScrollToError({
		lastResult,
		hasErrorBanner,
		getInvalidFields: () => getInvalidFields(formMethods),
		setFocus: (name) => formMethods.setFocus(name as Path<Values>),
		scrollViewRef,
		keyboardStart: keyboardHeight ? keyboardScreenY - saveButtonHeight : Number.POSITIVE_INFINITY,
	});

	const { saveButtonPosition } = useSaveButtonPosition({
		formContentHeight: fields.height,
		isBottomSheetOpen,
		showStickySaveButton: showStickySaveButton || !scrollEnabled,
		keyboardHeight,
		keyboardScreenY,
	});

	const actionProps = {
		submit,
		isFormSubmitting: isSubmitting || isActionRunning,
		saveButtonLabel,
		renderStickySection,
		progress,
		notice,
		secondaryActions,
		setSecondaryActionLoading,
	};
	const isSticky = saveButtonPosition === "sticky";
	// The fields work in any form, so they don't know the type of this form's values.
	const formControl = formMethods.control as unknown as Control;
	const bannerArea = (
		<View onLayout={banners.handleLayout}>
			<FormErrorBanner networkError={networkError} bannerError={bannerError} />
			<FormMessageBanner bannerMessages={bannerMessages} />
		</View>
	);
	return (
		<FormProvider {...formMethods}>
			<SurroundingFormContext value={formControl}>
				<FormSubmissionContext value={formSubmission}>
					<FormBody
						{...actionProps}
						keyboardHeight={keyboardHeight}
						shouldRenderActionBar={isSticky}
						setSaveButtonHeight={setSaveButtonHeight}
						saveButtonOffset={saveButtonOffset}
					>
						{scrollEnabled ? (
							<KeyboardScrollView
								ref={scrollViewRef}
								scrollsBackAfterTyping={!disableKeyboardAwareScroll}
								style={styles.scrollView}
								contentContainerStyle={styles.content}
							>
								{bannerArea}
								<View style={styles.fields} onLayout={fields.handleLayout}>
									{children}
								</View>
								{!isSticky && (
									<View
										style={styles.inlineSaveButton}
										onLayout={({ nativeEvent }) => setSaveButtonHeight(nativeEvent.layout.height)}
									>
										<FormActions
											{...actionProps}
											onOpenBottomSheet={() => setIsBottomSheetOpen(true)}
											onCloseBottomSheet={() => setIsBottomSheetOpen(false)}
										/>
									</View>
								)}
								{renderFooter}
								<View ref={bottomViewRef} collapsable={false} />
							</KeyboardScrollView>
						) : (
							<>
								{bannerArea}
								<View style={styles.contentThatScrolls}>{children}</View>
								{renderFooter}
							</>
						)}
					</FormBody>
				</FormSubmissionContext>
			</SurroundingFormContext>
		</FormProvider>
	);
}

function getInvalidFields<Values extends FieldValues>({
	control,
	getFieldState,
}: UseFormReturn<Values>): string[] {
	return [...control._names.mount].filter((name) => getFieldState(name as Path<Values>).invalid);
}
