// A phone shows no focus outline on text inputs.
const style = document.createElement('style');
style.textContent = 'input, textarea { outline: none }';
document.head.append(style);
