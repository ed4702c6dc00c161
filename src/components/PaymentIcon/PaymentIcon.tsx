import { Picture, type Shape } from "@/components/Picture";
import * as marks from "./marks";

const mark = (shapes: Shape[], accessibilityLabel?: string) => () => (
	<Picture
		shapes={shapes}
		grid={[51, 32]}
		width={51}
		height={32}
		accessibilityLabel={accessibilityLabel}
	/>
);

export const AmexPaymentIcon = mark(marks.amex, "American Express");
export const DinersPaymentIcon = mark(marks.diners, "Diners Club");
export const DiscoverPaymentIcon = mark(marks.discover, "Discover");
export const JCBPaymentIcon = mark(marks.jcb, "JCB");
export const MastercardPaymentIcon = mark(marks.mastercard, "MasterCard");
export const UnionPayPaymentIcon = mark(marks.unionPay, "UnionPay");
export const VisaIcon = mark(marks.visa, "Visa");
export const VisaDebitPaymentIcon = mark(marks.visaDebit, "Visa Debit");
/** The surrounding row names the bank. */
export const BankPaymentIcon = mark(marks.bank);
export const ApplePayPaymentIcon = mark(marks.applePay, "Apple Pay");
export const GooglePayPaymentIcon = mark(marks.googlePay, "Google Pay");
export const DefaultPaymentIcon = mark(marks.genericCard, "Credit Card");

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
