/*
 * Decides what an order waits for and can carry it out. `nextStep` picks one step, which holds its
 * labels, who is to take it and the function that performs it. The customer's steps can be run
 * from here too, so a demonstration can go through all the listed stages without the customer's
 * own pages.
 */
import { cases } from '../designCase/cases';
import { houseOf, type Order } from '../order/orders';
import { dues, pay } from '../order/payments';
import { type Move, moveOrder, type Stage } from '../order/stages';
import { acceptHome, awaitsConfirmation, confirmSolution } from '../order/whole/moves';
import { designedFor, orderSolution } from '../solution/orderSolution';
import { offeredVersion } from '../solution/Version';
import { commitDemand, finishDesign, simpleWishes } from '../submitDesign/demands';
import type { World } from '../World';

interface Step {
  /** On the phone's demonstration menu. */
  name: string;
  /** On the panel. */
  label: string;
  /**
   * Decides only how the staff panel words and marks the step; `run` does not check who calls it.
   */
  by: 'staff' | 'customer';
  run(world: World, order: Order): void;
}

const move = (name: Move) => (_: World, order: Order) => moveOrder(order, name);
/**
 * The sum is worked out when the step runs, so one function serves both the deposit and the
 * contract payment.
 */
const payDues: Step['run'] = (world, order) => pay(world, order, dues(world, order).stageRemainAmount, 91);
/**
 * Stands in for the customer's choice by taking the first design made for the order.
 */
const chooseDesign: Step['run'] = (world, order) =>
  orderSolution(world, order, offeredVersion(designedFor(world, order)[0]));
const submitDemand: Step['run'] = (world, order) => {
  // The first case in one of the house's chosen styles; without a match the first case of the
  // catalogue serves, so the request can still be made.
  const liked = cases.find(({ style }) => houseOf(world, order).styleIds.includes(style.id));
  commitDemand(world, order, simpleWishes(world, order, liked ?? cases[0]));
};
const payDeposit: Step = { name: '支付定金', label: 'pay the deposit', by: 'customer', run: payDues };

/**
 * Used for both `signing` and `signed`, so whatever the stage still asks for is paid in either.
 */
const payInFull: Step = { name: '支付合同款', label: 'pay in full', by: 'customer', run: payDues };
const confirmChecklist: Step = {
  name: '确认方案清单',
  label: 'confirm the checklist',
  by: 'customer',
  run: confirmSolution,
};

/** What moves an order on from each stage. */
const steps: Partial<Record<Stage, Step>> = {
  created: payDeposit,
  interested: payDeposit,
  deposited: { name: '提交设计需求', label: 'submit a design request', by: 'customer', run: submitDemand },
  designing: { name: '完成设计方案', label: 'Deliver the design', by: 'staff', run: finishDesign },
  designed: { name: '确认设计方案', label: 'choose a design', by: 'customer', run: chooseDesign },
  unsigned: {
    name: '生成服务合同',
    label: 'Prepare the contract',
    by: 'staff',
    run: move('prepareContract'),
  },
  signing: payInFull,
  signed: payInFull,
  scheduled: { name: '开工', label: 'approve the start of work', by: 'customer', run: move('startWork') },
  building: { name: '硬装完工', label: 'Finish construction', by: 'staff', run: move('furnish') },
  furnishing: { name: '软装进场', label: 'Deliver the furniture', by: 'staff', run: move('finishWork') },
  checking: { name: '验收通过', label: 'accept the home', by: 'customer', run: acceptHome },
};

/** What the order waits for, as the home's card says it. */
export const nextStep = (world: World, order: Order): Step | undefined =>
  awaitsConfirmation(world, order) ? confirmChecklist : steps[order.stage];
