export default { "components.BackButton.back": "Atrás" };
