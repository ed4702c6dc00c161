export default {
	"features.SetupWizard.views.TopPriority.SetupWizard.TopPriority.headingText":
		"¿Qué es lo más importante ahora mismo?",
	"features.SetupWizard.views.TopPriority.SetupWizard.TopPriority.subheadingText":
		"Configuraremos Brisko en función de ello.",
	"features.SetupWizard.views.TopPriority.SetupWizard.TopPriority.validationError":
		"Elige lo más importante",
	"features.SetupWizard.views.TopPriority.SetupWizard.TopPriority.goalGetMoreCustomers":
		"Conseguir más trabajo",
	"features.SetupWizard.views.TopPriority.SetupWizard.TopPriority.goalGetMoreCustomersInfo":
		"Envía un presupuesto claro antes de irte del jardín y mira quién lo ha aprobado.",
	"features.SetupWizard.views.TopPriority.SetupWizard.TopPriority.goalRunEfficiently":
		"Aumentar la eficiencia",
	"features.SetupWizard.views.TopPriority.SetupWizard.TopPriority.goalRunEfficientlyInfo":
		"Dale a todo el equipo una sola agenda, con cada dirección y cada nota.",
	"features.SetupWizard.views.TopPriority.SetupWizard.TopPriority.goalGetPaidEffortlessly":
		"Cobrar sin esfuerzo",
	"features.SetupWizard.views.TopPriority.SetupWizard.TopPriority.goalGetPaidEffortlesslyInfo":
		"Factura desde la camioneta y deja que los clientes paguen con tarjeta al momento.",
	"features.SetupWizard.views.TopPriority.SetupWizard.TopPriority.goalQuoteFasterWinMore":
		"Presupuesta más rápido y gana más",
	"features.SetupWizard.views.TopPriority.SetupWizard.TopPriority.goalQuoteFasterWinMoreInfo":
		"Envía tu primer presupuesto antes de irte del jardín.",
	"features.SetupWizard.views.TopPriority.SetupWizard.TopPriority.goalInvoiceFasterGetPaid":
		"Factura más rápido y cobra",
	"features.SetupWizard.views.TopPriority.SetupWizard.TopPriority.goalInvoiceFasterGetPaidInfo":
		"Factura el trabajo en cuanto esté hecho y mira qué queda pendiente.",
	"features.SetupWizard.views.TopPriority.SetupWizard.TopPriority.goalCaptureJobsEasily":
		"Registra trabajos fácilmente",
	"features.SetupWizard.views.TopPriority.SetupWizard.TopPriority.goalCaptureJobsEasilyInfo":
		"Anota qué hay que hacer, dónde y cuándo, y compártelo con tu equipo.",
	"features.SetupWizard.views.TopPriority.SetupWizard.TopPriority.goalAddClientsQuickly":
		"Agrega clientes rápidamente",
	"features.SetupWizard.views.TopPriority.SetupWizard.TopPriority.goalAddClientsQuicklyInfo":
		"Ten a mano nombres, números y direcciones dondequiera que trabajes.",
	"features.SetupWizard.views.TopPriority.SetupWizard.TopPriority.goalQuotingAndInvoicing":
		"Presupuestos y facturas",
	"features.SetupWizard.views.TopPriority.SetupWizard.TopPriority.goalQuotingAndInvoicingInfo":
		"Envía presupuestos y facturas desde el lugar de trabajo y cobra antes.",
	"features.SetupWizard.views.TopPriority.SetupWizard.TopPriority.goalJobAndTeamManagement":
		"Gestión de trabajos y del equipo",
	"features.SetupWizard.views.TopPriority.SetupWizard.TopPriority.goalJobAndTeamManagementInfo":
		"Mira quién está dónde y qué queda por hacer hoy.",
	"features.SetupWizard.views.TopPriority.SetupWizard.TopPriority.goalConnectingOfficeAndField":
		"Conectar la oficina y el campo",
	"features.SetupWizard.views.TopPriority.SetupWizard.TopPriority.goalConnectingOfficeAndFieldInfo":
		"Las notas, las fotos y los cambios llegan a todos al instante.",
	"features.SetupWizard.views.TopPriority.SetupWizard.TopPriority.goalStartNewBusiness":
		"Empezar un negocio nuevo",
	"features.SetupWizard.views.TopPriority.SetupWizard.TopPriority.goalStartNewBusinessInfo":
		"Da una imagen profesional desde el primer cliente.",
};
