import './bundle';
