export default {
	"features.Referrals.views.ReferralsTermsOfUse.referralsTermsOfUseTitle": "Condiciones de uso",
};
