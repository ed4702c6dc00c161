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
	const { name, value: given, disabled, toolbar, onChangeText, validations, ref } = child.props;

	const { formatMessage } = useIntl();
	const { field } = useFormController({
		name,
		value: given ?? child.props.defaultValue,
		validations,
	});
	const value: string = given || field.value || "";
	const { push, undo, canUndo } = useUndo();
	const [isRewriting, setIsRewriting] = useState(false);
	const [isSheetOpen, setIsSheetOpen] = useState(false);
	const [error, setError] = useState<TextRewriteError>();

	const input = useRef<InputTextHandle>(null);
	const setInput = (handle: InputTextHandle | null) => {
		input.current = handle;
		if (typeof ref === "function") ref(handle);
		else if (ref) ref.current = handle;
	};
	// The user goes on in the field, whose toolbar has "Undo", once the sheet is closed and the new text is there.
	const isAway = isSheetOpen || isRewriting;
	const wasAway = useRef(false);
	useEffect(() => {
		if (wasAway.current && !isAway) input.current?.focus();
		wasAway.current = isAway;
	}, [isAway]);
	const change = (text: string) => {
		field.onChange(text);
		onChangeText?.(text);
	};

	const tools = value ? (
		<>
			<TextRewrite
				text={value}
				setText={(text) => {
					change(text);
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
					icon="redo"
					fullWidth={false}
					accessibilityLabel={formatMessage(messages.undo)}
					onPress={() => change(undo() ?? "")}
				/>
			) : null}
			{toolbar}
		</>
	) : (
		toolbar
	);
	return cloneElement(child, {
		ref: setInput,
		value,
		onChangeText: change,
		disabled: undefined,
		readonly: isRewriting || disabled,
		loading: isRewriting,
		loadingType: "glimmer",
		invalid: error?.message ?? child.props.invalid,
		toolbar: tools,
		// The sheet takes the focus from the field, which would then remove the toolbar, and with it the sheet.
		toolbarVisibility: isAway ? "always" : "while-editing",
	});
}
