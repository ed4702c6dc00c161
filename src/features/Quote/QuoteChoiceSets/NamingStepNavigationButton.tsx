import { useFormContext } from "react-hook-form";
import { useIntl } from "react-intl";
import { Button } from "@/tessaline";
import type { ChoiceSet } from "./choiceSet";
import { messages } from "./messages";
import { useAddOptions } from "./useAddOptions";

interface NamingStepNavigationButtonProps {
	onBegin?: () => void;
	onReview: () => void;
}

/** Continues to the products once the set has a name. */
export function NamingStepNavigationButton({ onBegin, onReview }: NamingStepNavigationButtonProps) {
	const { formatMessage } = useIntl();
	const { trigger } = useFormContext<ChoiceSet>();
	const addOptions = useAddOptions(onReview);

	async function continueWithOptions() {
		const isNameValid = await trigger("name");
		if (!isNameValid) return;
		onBegin?.();
		addOptions();
	}

	return <Button label={formatMessage(messages.namingStepButton)} onPress={continueWithOptions} />;
}
