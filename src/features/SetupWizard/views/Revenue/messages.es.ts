export default {
	"features.SetupWizard.views.Revenue.SetupWizard.Revenue.headingText":
		"Ajustemos Brisko a tu medida",
	"features.SetupWizard.views.Revenue.SetupWizard.Revenue.subheadingText":
		"Lo usamos para que las herramientas de agenda, facturación y gestión de clientes se adapten a tu negocio.",
	"features.SetupWizard.views.Revenue.SetupWizard.Revenue.businessRevenuePlaceholderLabel":
		"¿Cuáles son tus ingresos estimados para este año?",
	"features.SetupWizard.views.Revenue.SetupWizard.Revenue.companyRevenue0To50K": "$0 - $50K",
	"features.SetupWizard.views.Revenue.SetupWizard.Revenue.companyRevenue50To150K": "$50K - $150K",
	"features.SetupWizard.views.Revenue.SetupWizard.Revenue.companyRevenue150To500K": "$150K - $500K",
	"features.SetupWizard.views.Revenue.SetupWizard.Revenue.companyRevenue500KTo2M": "$500K - $2M",
	"features.SetupWizard.views.Revenue.SetupWizard.Revenue.companyRevenue2MPlus": "$2M+",
	"features.SetupWizard.views.Revenue.SetupWizard.Revenue.companyRevenuePreferNotToSay":
		"Prefiero no decirlo",
};
