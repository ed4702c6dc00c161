import { type ReactNode, type RefObject, useRef, useState } from "react";
import { type FieldValues, FormProvider, type UseFormReturn } from "react-hook-form";
import { useIntl } from "react-intl";
import { UnconfirmedRequestNotice } from "@/components/UnconfirmedRequestNotice";
import { saveOutcomeOf } from "@/graphql/submit";
import { useIsMounted } from "@/hooks/useIsMounted";
import { useOneAtATime } from "@/hooks/useOneAtATime";
import {
	Banner,
	ButtonGroup,
	CHANGE_UNCONFIRMED,
	Content,
	ContentOverlay,
	type ContentOverlayHandle,
	FormErrorBanner,
	showToast,
	useAfterTyping,
} from "@/tessaline";
import { messages } from "./messages";

interface EditOverlayProps<Values extends FieldValues> {
	overlayRef: RefObject<ContentOverlayHandle | null>;
	title: string;
	form: UseFormReturn<Values>;
	/** The sheet closes when this resolves, and stays open when it rejects. */
	onSave: (values: Values) => Promise<unknown>;
	saveButtonLabel: string;
	errorMessage: string;
	onClose?: () => void;
	children: ReactNode;
}

/** A sheet with a form that saves at once. If it was closed before the save failed, a toast says so. */
export function EditOverlay<Values extends FieldValues>({
	overlayRef,
	title,
	form,
	onSave,
	saveButtonLabel,
	errorMessage,
	onClose,
	children,
}: EditOverlayProps<Values>) {
	const { formatMessage } = useIntl();
	const isMounted = useIsMounted();
	/** A new object for each opening of the sheet; undefined while it is closed. */
	const currentOpeningRef = useRef<object>(undefined);
	const [saveProblem, setSaveProblem] = useState<"failed" | "unconfirmed">();

	const saveValues = async (values: Values, openingAtSave: object | undefined) => {
		setSaveProblem(undefined);
		try {
			await onSave(values);
		} catch (error) {
			if (currentOpeningRef.current !== openingAtSave || !isMounted()) {
				showToast({ message: formatMessage(messages.notSaved), bottomTabsVisible: true });
				return;
			}
			const outcome = saveOutcomeOf(error);
			const isUnconfirmed = outcome === "unconfirmed" || outcome === "changeUnconfirmed";
			setSaveProblem(isUnconfirmed ? "unconfirmed" : "failed");
			return;
		}
		// The user may have opened the sheet again and be typing.
		if (currentOpeningRef.current === openingAtSave) overlayRef.current?.close();
	};
	const [save, isSaving] = useOneAtATime(() => {
		const openingAtSave = currentOpeningRef.current;
		const submit = form.handleSubmit((values) => saveValues(values, openingAtSave));
		return submit();
	});
	const onSavePress = useAfterTyping(() => void save());
	return (
		<ContentOverlay
			ref={overlayRef}
			title={title}
			showDismiss
			adjustToContentHeight
			scrollEnabled
			keyboardShouldPersistTaps
			isDraggable={false}
			onOpen={() => {
				currentOpeningRef.current = {};
				setSaveProblem(undefined);
			}}
			onBeforeExit={() => {
				currentOpeningRef.current = undefined;
				overlayRef.current?.close();
			}}
			onClose={onClose}
		>
			{saveProblem === "failed" ? <Banner type="error">{errorMessage}</Banner> : null}
			{saveProblem === "unconfirmed" ? <FormErrorBanner networkError={CHANGE_UNCONFIRMED} /> : null}
			<FormProvider {...form}>
				<Content>
					{children}
					<ButtonGroup>
						<ButtonGroup.PrimaryAction
							label={saveButtonLabel}
							onPress={onSavePress}
							loading={isSaving}
						/>
					</ButtonGroup>
					{isSaving ? <UnconfirmedRequestNotice /> : null}
				</Content>
			</FormProvider>
		</ContentOverlay>
	);
}
