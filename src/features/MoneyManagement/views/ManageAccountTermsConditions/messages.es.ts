/**
 * Gives the Spanish text for the terms screen's title and link.
 */
const id = "features.MoneyManagement.views.ManageAccountTermsConditions";

export default {
	[`${id}.termsAndConditions`]: "Términos y condiciones",
};
