import { cloneElement, type ReactElement, useEffect, useRef, useState } from "react";
import { useIntl } from "react-intl";
import { AiAssistantTextReviseContentType } from "@/graphql/enums";
import {
	Button,
	InputText,
	type InputTextHandle,
	type InputTextProps,
	useFormController,
} from "@/tessaline";
import { messages } from "./messages";
import type { TextRewriteError } from "./parseRewrittenText";
import { TextRewrite } from "./TextRewrite";
import { useUndo } from "./useUndo";

/** Around a long text field: while it contains text, the assistant can rewrite it. */
export function MagicField({ children: child }: { children: ReactElement<InputTextProps> }) {
	if (child.type !== InputText)
		throw new Error("MagicField accepts only the design system's InputText");
	const {
		name,
		value: controlledValue,
		disabled,
		toolbar,
		onChangeText,
		validations,
		ref,
	} = child.props;

	const { formatMessage } = useIntl();
	const { field } = useFormController({
		name,
		value: controlledValue ?? child.props.defaultValue,
		validations,
	});
	const value: string = controlledValue || field.value || "";
	const { push, undo, canUndo } = useUndo();
	const [isRewriting, setIsRewriting] = useState(false);
	const [isSheetOpen, setIsSheetOpen] = useState(false);
	const [error, setError] = useState<TextRewriteError>();

	const inputRef = useRef<InputTextHandle>(null);
	/** The field may have a ref of its own. */
	const setInputRef = (handle: InputTextHandle | null) => {
		inputRef.current = handle;
		if (typeof ref === "function") ref(handle);
		else if (ref) ref.current = handle;
	};
	// The user goes on in the field, whose toolbar has "Undo", once the sheet is closed and the new text is there.
	const isInterrupted = isSheetOpen || isRewriting;
	const wasInterrupted = useRef(false);
	useEffect(() => {
		if (wasInterrupted.current && !isInterrupted) inputRef.current?.focus();
		wasInterrupted.current = isInterrupted;
	}, [isInterrupted]);
	const changeText = (text: string) => {
		field.onChange(text);
		onChangeText?.(text);
	};

	const toolbarWithRewrite = (
		<>
			<TextRewrite
				text={value}
				setText={(text) => {
					changeText(text);
					push(value);
				}}
				loading={isRewriting}
				setLoading={setIsRewriting}
				setError={setError}
				trackingSource="magic_fields"
				contentType={AiAssistantTextReviseContentType.PLAIN_TEXT}
				decodeHTMLEntities
				onRewriteClick={() => setIsSheetOpen(true)}
				onClose={() => setIsSheetOpen(false)}
			/>
			{canUndo && !isRewriting ? (
				<Button
					size="small"
					type="tertiary"
					variation="cancel"
					// The design system has no icon for "undo".
					icon="redo"
					fullWidth={false}
					accessibilityLabel={formatMessage(messages.undo)}
					onPress={() => changeText(undo() ?? "")}
				/>
			) : null}
			{toolbar}
		</>
	);
	return cloneElement(child, {
		ref: setInputRef,
		value,
		onChangeText: changeText,
		disabled: undefined,
		readonly: isRewriting || disabled,
		loading: isRewriting,
		loadingType: "glimmer",
		invalid: error?.message ?? child.props.invalid,
		toolbar: value ? toolbarWithRewrite : toolbar,
		// The sheet takes the focus from the field, which would then remove the toolbar, and with it the sheet.
		toolbarVisibility: isInterrupted ? "always" : "while-editing",
	});
}
