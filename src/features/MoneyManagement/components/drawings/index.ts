export {
	BriskoMoneyCardSuccessSVG,
	CashCardSVG,
	ExpressTransferSVG,
	FreeInstantPayoutsSVG,
	MoneyCardSVG,
	OnboardingContinueSVG,
	OnboardingIncompleteSVG,
} from "./drawings";
