import { useNavigation, useRoute } from "@react-navigation/native";
import { useEffect, useRef } from "react";
import { useFormContext } from "react-hook-form";
import type { FormAttachment } from "@/providers/FormSubmissionQueue";
import {
	getStoredSignature,
	type SignatureAnswer,
} from "@/providers/FormSubmissionQueue/initialAnswers";
import { useFormController } from "@/tessaline";
import type { SignatureResult } from "./params";

interface Options {
	name: string;
	/** The signature that the service has stored. */
	signature?: FormAttachment | null;
	/** Identifies the question that a returned drawing belongs to. */
	fieldId: string;
}

/** A form's answer to a question for a signature: stored by the service, or drawn on the screen for signing. */
export function useSignatureAnswer({ name, signature, fieldId }: Options) {
	const navigation = useNavigation();
	const route = useRoute();
	const { resetField } = useFormContext() ?? {};
	const storedAnswer = getStoredSignature(signature);
	const { field } = useFormController({ name, value: storedAnswer });
	const answer: SignatureAnswer | undefined = field.value;

	// A stored signature has a new URL in every response of the service. The field adopts it, unless the user has
	// signed again or cleared the field, on this screen or in a draft.
	const adoptedAnswer = useRef(storedAnswer);
	const isAnswerStored = Boolean(answer?.attachmentId);
	const isAnswerAdopted =
		Boolean(answer?.signatureData) &&
		answer?.signatureData === adoptedAnswer.current?.signatureData;
	const isUntouched = !answer || isAnswerStored || isAnswerAdopted;
	const { attachmentId, signatureData } = storedAnswer ?? {};
	const hasNewStoredSignature =
		signatureData !== undefined &&
		(answer?.attachmentId !== attachmentId || answer?.signatureData !== signatureData);
	// biome-ignore lint/correctness/useExhaustiveDependencies: when the stored signature changes
	useEffect(() => {
		if (!isUntouched || !hasNewStoredSignature) return;
		adoptedAnswer.current = storedAnswer;
		resetField?.(name, { defaultValue: storedAnswer });
	}, [hasNewStoredSignature, attachmentId, signatureData]);

	const { signatureResult, fieldId: signedFieldId } = (route.params ?? {}) as SignatureResult;
	const isSigned = Boolean(signatureResult) && signedFieldId === fieldId;
	// biome-ignore lint/correctness/useExhaustiveDependencies: each drawing once
	useEffect(() => {
		if (!isSigned) return;
		// Removes the id of the stored signature, which the new one replaces.
		field.onChange({ attachmentId: undefined, signatureData: signatureResult });
		navigation.setParams({ signatureResult: undefined } as never);
	}, [isSigned, signatureResult]);

	return {
		signatureData: answer?.signatureData,
		clearSignature: () => field.onChange({ attachmentId: undefined, signatureData: undefined }),
	};
}
