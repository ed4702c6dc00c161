import { useIntl } from "react-intl";
import { useModalTitle } from "@/components/NavigationHeader";
import { needsParams } from "@/components/NeedsParams";
import { navigateBack, useParams } from "@/navigation/routes";
import { DepositEdit } from "./DepositEdit";
import { messages } from "./messages";

/** Edits the deposit of a quote that isn't saved yet. The form of the new quote keeps it. */
export const QuoteCreateRequiredDeposit = needsParams(["onSave"], () => {
	const { deposit, quoteTotal, onSave } = useParams("QuoteCreateRequiredDeposit");
	const { formatMessage } = useIntl();
	const hasDeposit = (deposit?.rate ?? 0) > 0;
	useModalTitle(formatMessage(hasDeposit ? messages.depositEdit : messages.depositAdd));
	return (
		<DepositEdit
			depositDefinition={deposit}
			quoteTotal={quoteTotal}
			onSave={async (editedDeposit) => onSave(editedDeposit)}
			onBack={navigateBack}
		/>
	);
});
