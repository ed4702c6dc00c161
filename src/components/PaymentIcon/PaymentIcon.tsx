import { Picture, type Shape } from "@/components/Picture";
import * as marks from "./marks";

const createIcon = (shapes: Shape[], accessibilityLabel?: string) => () => (
	<Picture
		shapes={shapes}
		grid={[51, 32]}
		width={51}
		height={32}
		accessibilityLabel={accessibilityLabel}
	/>
);

export const AmexPaymentIcon = createIcon(marks.amex, "American Express");
export const DinersPaymentIcon = createIcon(marks.diners, "Diners Club");
export const DiscoverPaymentIcon = createIcon(marks.discover, "Discover");
export const JCBPaymentIcon = createIcon(marks.jcb, "JCB");
export const MastercardPaymentIcon = createIcon(marks.mastercard, "MasterCard");
export const UnionPayPaymentIcon = createIcon(marks.unionPay, "UnionPay");
export const VisaIcon = createIcon(marks.visa, "Visa");
export const VisaDebitPaymentIcon = createIcon(marks.visaDebit, "Visa Debit");
/** The surrounding row names the bank. */
export const BankPaymentIcon = createIcon(marks.bank);
export const ApplePayPaymentIcon = createIcon(marks.applePay, "Apple Pay");
export const GooglePayPaymentIcon = createIcon(marks.googlePay, "Google Pay");
export const DefaultPaymentIcon = createIcon(marks.genericCard, "Credit Card");

const icons: Record<string, (() => React.ReactNode) | undefined> = {
	"American Express": AmexPaymentIcon,
	"Diners Club": DinersPaymentIcon,
	Discover: DiscoverPaymentIcon,
	JCB: JCBPaymentIcon,
	MasterCard: MastercardPaymentIcon,
	UnionPay: UnionPayPaymentIcon,
	Visa: VisaIcon,
	"Visa Debit": VisaDebitPaymentIcon,
	Bank: BankPaymentIcon,
	"Apple Pay": ApplePayPaymentIcon,
	"Google Pay": GooglePayPaymentIcon,
};

/** The logo of a card brand, named as in card records, of a bank account ("Bank") or of a phone's wallet. */
export function PaymentIcon({ brand }: { brand: string }) {
	const Icon = icons[brand] ?? DefaultPaymentIcon;
	return <Icon />;
}
