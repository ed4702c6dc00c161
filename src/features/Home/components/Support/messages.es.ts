export default { "features.Home.components.Support.supportCtaCopy": "¿Necesitas ayuda?" };
