import { TitledDetail } from "@/components/TitledDetail";

export const PaymentDetailsItem = ({ title, text }: { title: string; text?: string | null }) => (
	<TitledDetail title={title} displayText={text || "—"} />
);
