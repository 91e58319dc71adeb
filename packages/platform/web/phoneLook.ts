// A phone marks the text field in use by its cursor alone.
const style = document.createElement('style');
style.textContent = 'input, textarea { outline: none }';
document.head.append(style);
