import { type Ref, useImperativeHandle } from "react";
import { Button } from "@/tessaline";

interface Props {
	/** The same action, for the keyboard's submit key. */
	ref: Ref<() => void>;
	submit: () => void;
	label?: string;
	isSubmitting: boolean;
}

export function SubmitButton({ ref, submit, label, isSubmitting }: Props) {
	useImperativeHandle(ref, () => submit, [submit]);
	return <Button label={label} loading={isSubmitting} onPress={submit} />;
}
