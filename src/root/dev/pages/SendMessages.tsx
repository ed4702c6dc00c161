import { gql, type TypedDocumentNode } from "@apollo/client";
import { useQuery } from "@apollo/client/react";
import { EmailTypes } from "@/graphql/enums";
import { open, SEND_BY_EMAIL_ROUTE } from "@/navigation/routes";
import { Button, Content } from "@/tessaline";
import type { SampleInvoiceQuery, SampleInvoiceQueryVariables } from "./SendMessages.generated";

const SAMPLE_INVOICE: TypedDocumentNode<SampleInvoiceQuery, SampleInvoiceQueryVariables> = gql`
	query SampleInvoice {
		invoices(first: 1) {
			nodes {
				id
				client {
					id
				}
				jobs(first: 1) {
					nodes {
						id
					}
				}
			}
		}
	}
`;

/** E-mails whose own screens are still to come. */
export default function SendMessages({ onClose }: { onClose: () => void }) {
	const { data } = useQuery(SAMPLE_INVOICE);
	const [invoice] = data?.invoices.nodes ?? [];
	const send = (emailType: EmailTypes) => () => {
		if (!invoice) return;
		onClose();
		open(SEND_BY_EMAIL_ROUTE, {
			emailType,
			attachmentId: invoice.id,
			clientId: invoice.client.id,
			workflowObjectId: invoice.jobs.nodes[0]?.id ?? invoice.id,
		});
	};
	return (
		<Content>
			<Button label="Email job form" onPress={send(EmailTypes.JOB_FORM_SENT)} />
			<Button label="Email receipt" onPress={send(EmailTypes.BALANCE_ADJUSTMENT_RECEIPT_SENT)} />
			<Button label="Email client" onPress={send(EmailTypes.CLIENT)} />
		</Content>
	);
}
