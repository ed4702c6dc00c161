export {
	BriskoMoneyCardIcon,
	BriskoMoneyCardSuccessSVG,
	BriskoMoneyCardSVG,
	CashCardSVG,
	ExpressTransferSVG,
	FreeInstantPayoutsSVG,
	MoneyCardSVG,
	OnboardingContinueSVG,
	OnboardingIncompleteSVG,
} from "./drawings";
