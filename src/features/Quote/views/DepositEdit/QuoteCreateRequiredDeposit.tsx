import { useIntl } from "react-intl";
import { useModalTitle } from "@/components/NavigationHeader";
import { needsParams } from "@/components/NeedsParams";
import { navigateBack, useParams } from "@/navigation/routes";
import { DepositEdit } from "./DepositEdit";
import { messages } from "./messages";

/** The deposit of a quote that isn't saved yet: the form that creates it keeps it. */
export const QuoteCreateRequiredDeposit = needsParams(["onSave"], () => {
	const { deposit, quoteTotal, onSave } = useParams("QuoteCreateRequiredDeposit");
	useModalTitle(
		useIntl().formatMessage((deposit?.rate ?? 0) > 0 ? messages.depositEdit : messages.depositAdd),
	);
	return (
		<DepositEdit
			depositDefinition={deposit}
			quoteTotal={quoteTotal}
			onSave={async (next) => onSave(next)}
			onBack={navigateBack}
		/>
	);
});
